using Silk.NET.OpenGL;

namespace LadleLane.Desktop;

/// <summary>Brings the finished world to the window and softens the edges of what moves; the backdrop has soft ones already.</summary>
public sealed class FinalPass(GL gl)
{
    private const string Vertex = """
        out vec2 at;

        void main() {
            vec2 corner = vec2(gl_VertexID == 1 ? 2.0 : 0.0, gl_VertexID == 2 ? 2.0 : 0.0);
            at = corner;
            gl_Position = vec4(corner * 2.0 - 1.0, 0.0, 1.0);
        }
        """;

    private const string Fragment = """
        uniform sampler2D world;
        uniform vec2 pixel;
        in vec2 at;
        out vec4 result;

        float bright(vec4 colour) { return dot(colour.rgb, vec3(0.3, 0.59, 0.11)); }

        vec3 soft(vec4 middle) {
            ivec2 here = ivec2(gl_FragCoord.xy);
            vec4 a = texelFetch(world, here + ivec2(-1, 1), 0), b = texelFetch(world, here + ivec2(1, 1), 0);
            vec4 c = texelFetch(world, here + ivec2(-1, -1), 0), d = texelFetch(world, here + ivec2(1, -1), 0);
            if (middle.a + a.a + b.a + c.a + d.a == 0.0) return middle.rgb;
            float la = bright(a), lb = bright(b), lc = bright(c), ld = bright(d), lm = bright(middle);
            float low = min(lm, min(min(la, lb), min(lc, ld))), high = max(lm, max(max(la, lb), max(lc, ld)));
            if (high - low < 0.06) return middle.rgb;
            vec2 way = vec2((lc + ld) - (la + lb), (la + lc) - (lb + ld));
            way = vec2(-way.x, way.y);
            float least = min(abs(way.x), abs(way.y)) + max((la + lb + lc + ld) * 0.03, 0.008);
            way = clamp(way / least, -4.0, 4.0) * pixel;
            vec3 near = 0.5 * (texture(world, at - way / 6.0).rgb + texture(world, at + way / 6.0).rgb);
            vec3 far = near * 0.5 + 0.25 * (texture(world, at - way * 0.5).rgb + texture(world, at + way * 0.5).rgb);
            float light = dot(far, vec3(0.3, 0.59, 0.11));
            return light < low || light > high ? near : far;
        }

        void main() {
            result = vec4(soft(texelFetch(world, ivec2(gl_FragCoord.xy), 0)), 1.0);
        }
        """;

    private readonly GlProgram program = new(gl, Vertex, Fragment);
    private readonly uint nothing = gl.GenVertexArray();

    public void Draw(Surface world, int width, int height)
    {
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
        gl.Viewport(0, 0, (uint)width, (uint)height);
        gl.Disable(EnableCap.DepthTest);
        gl.Disable(EnableCap.CullFace);
        gl.ActiveTexture(TextureUnit.Texture0);
        gl.BindTexture(TextureTarget.Texture2D, world.Colour);
        program.Use();
        program.Set("pixel", new Vector2(1f / world.Width, 1f / world.Height));
        gl.BindVertexArray(nothing);
        gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
    }
}
