namespace LadleLane.Desktop;

/// <summary>Toon light in two tones with a soft edge, and a line around things in a darker shade of their own.</summary>
internal static class ModelShaders
{
    public const string Vertex = """
        layout(location = 0) in vec3 place;
        layout(location = 1) in vec3 normal;
        layout(location = 2) in uvec4 parts;
        layout(location = 3) in vec3 weights;
        layout(location = 4) in vec3 outwards;
        uniform samplerBuffer rows;
        uniform ivec3 order;
        uniform mat4 clip;
        uniform vec3 line;
        out vec3 side;
        out vec3 colour;

        void main() {
            int first = order.x + gl_InstanceID * order.y;
            int bone = first + int(parts.y) * 3;
            vec4 x = texelFetch(rows, bone), y = texelFetch(rows, bone + 1), z = texelFetch(rows, bone + 2);
            if (order.z > 1) {
                int second = first + int(parts.z) * 3, third = first + int(parts.w) * 3;
                x = x * weights.x + texelFetch(rows, second) * weights.y + texelFetch(rows, third) * weights.z;
                y = y * weights.x + texelFetch(rows, second + 1) * weights.y + texelFetch(rows, third + 1) * weights.z;
                z = z * weights.x + texelFetch(rows, second + 2) * weights.y + texelFetch(rows, third + 2) * weights.z;
            }
            vec4 rest = vec4(place, 1.0);
            side = vec3(dot(x.xyz, normal), dot(y.xyz, normal), dot(z.xyz, normal));
            colour = texelFetch(rows, first + order.z * 3 + int(parts.x)).rgb;
            gl_Position = clip * vec4(dot(x, rest), dot(y, rest), dot(z, rest), 1.0);
            gl_Position.z += line.z;
            if (line.x > 0.0) {
                vec3 out_ = vec3(dot(x.xyz, outwards), dot(y.xyz, outwards), dot(z.xyz, outwards));
                vec2 way = (clip * vec4(out_, 0.0)).xy / line.xy;
                gl_Position.xy += normalize(way + vec2(1e-6)) * line.xy;
            }
        }
        """;

    public const string Fragment = """
        in vec3 side;
        in vec3 colour;
        uniform vec3 line;
        uniform float mark;
        out vec4 result;

        void main() {
            if (line.x > 0.0) {
                result = vec4(colour * vec3(0.45, 0.32, 0.34), mark);
                return;
            }
            float light = dot(normalize(side), normalize(vec3(-0.45, 0.85, 0.5)));
            float lit = smoothstep(-0.12, 0.08, light);
            float shine = smoothstep(0.66, 0.74, light) * 0.05;
            result = vec4(mix(colour * vec3(0.82, 0.72, 0.80), colour, lit) + shine, mark);
        }
        """;
}
