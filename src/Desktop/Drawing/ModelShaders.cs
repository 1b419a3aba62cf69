namespace LadleLane.Desktop;

/// <summary>Toon light in two tones with a soft edge, and soft lines in a darker shade of what they go around.</summary>
internal static class ModelShaders
{
    public const string Surface = """
        layout(location = 0) in vec3 place;
        layout(location = 1) in float light;
        layout(location = 3) in vec4 colour;
        uniform vec3 scale;
        uniform vec3 offset;
        out vec4 look;

        void main() {
            look = vec4(colour.rgb, light);
            gl_Position = vec4(place * scale + offset, 1.0);
        }
        """;

    private const string Light = """
        vec3 toon(vec3 colour, float light) {
            float lit = smoothstep(-0.12, 0.08, light);
            float shine = smoothstep(0.66, 0.74, light) * 0.05;
            return colour * mix(vec3(0.82, 0.72, 0.80), vec3(1.0), lit) + shine;
        }

        """;

    public const string Toon = Light + """
        in vec4 look;
        out vec4 result;

        void main() {
            result = vec4(toon(look.rgb, look.a), 1.0);
        }
        """;

    /// <summary>
    /// The line begins just inside its edge, where it covers the steps of the surface, and leans back outwards:
    /// what touches the thing from behind hides it, so that only things apart from each other get a line between them.
    /// </summary>
    public const string Outline = Light + """
        layout(location = 0) in vec3 place;
        layout(location = 1) in float across;
        layout(location = 2) in vec2 outwards;
        layout(location = 3) in vec4 colour;
        uniform vec3 scale;
        uniform vec3 offset;
        uniform float lean;
        uniform float width;
        out vec4 ink;

        void main() {
            float away = across > 0.0 ? width + 0.5 : -0.8;
            ink = vec4(colour.rgb * vec3(0.45, 0.32, 0.34), away);
            bool rim = colour.a > 0.0;
            if (rim) {
                away = across > 0.0 ? 0.7 : 0.0;
                ink = vec4(toon(colour.rgb, colour.a * 2.0 - 1.0), width - 0.2 + away);
            }
            gl_Position = vec4((place + vec3(outwards * 1.5 * away, 0.0)) * scale + offset, 1.0);
            gl_Position.z += across > 0.0 && !rim ? lean : 0.0;
        }
        """;

    public const string Ink = """
        in vec4 ink;
        uniform float width;
        out vec4 result;

        void main() {
            result = vec4(ink.rgb, clamp(min(ink.a + 0.8, width + 0.5 - ink.a), 0.0, 1.0));
        }
        """;
}
