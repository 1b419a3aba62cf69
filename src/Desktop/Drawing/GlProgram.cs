using Silk.NET.OpenGL;

namespace LadleLane.Desktop;

/// <summary>A pair of shaders and the locations of their uniforms.</summary>
internal sealed class GlProgram
{
    private readonly GL gl;
    private readonly uint id;
    private readonly Dictionary<string, int> locations = [];

    public GlProgram(GL gl, string vertex, string fragment)
    {
        this.gl = gl;
        id = gl.CreateProgram();
        uint[] shaders = [Compile(ShaderType.VertexShader, vertex), Compile(ShaderType.FragmentShader, fragment)];
        foreach (var shader in shaders) gl.AttachShader(id, shader);
        gl.LinkProgram(id);
        foreach (var shader in shaders) Drop(shader);
        if (gl.GetProgram(id, ProgramPropertyARB.LinkStatus) == 0) throw new InvalidOperationException(gl.GetProgramInfoLog(id));
    }

    /// <summary>For when all programs are made: the driver keeps megabytes ready for the next one.</summary>
    public static void EndCompiling(GL gl)
    {
        if (gl.IsExtensionPresent("GL_ARB_ES2_compatibility")) gl.ReleaseShaderCompiler();
    }

    public void Use() => gl.UseProgram(id);

    public void Set(string name, float value) => gl.Uniform1(Location(name), value);

    public void Set(string name, Vector3 value) => gl.Uniform3(Location(name), value.X, value.Y, value.Z);

    public unsafe void Set(string name, in Matrix4x4 value)
    {
        fixed (Matrix4x4* first = &value) gl.UniformMatrix4(Location(name), 1, false, (float*)first);
    }

    private int Location(string name)
    {
        if (locations.TryGetValue(name, out var location)) return location;
        return locations[name] = gl.GetUniformLocation(id, name);
    }

    private uint Compile(ShaderType type, string source)
    {
        var shader = gl.CreateShader(type);
        gl.ShaderSource(shader, "#version 330 core\n" + source);
        gl.CompileShader(shader);
        if (gl.GetShader(shader, ShaderParameterName.CompileStatus) == 0) throw new InvalidOperationException(gl.GetShaderInfoLog(shader));
        return shader;
    }

    private void Drop(uint shader)
    {
        gl.DetachShader(id, shader);
        gl.DeleteShader(shader);
    }
}
