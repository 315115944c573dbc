// A figure, drawn as one picture, under ice: its colours turn to cold blues, and frost grows from its edges.
float grain(vec2 at) { return fract(sin(dot(floor(at), vec2(12.9898, 78.233))) * 43758.5453); }

float frost(vec2 at)
{
    vec2 cell = fract(at);
    cell = cell * cell * (3.0 - 2.0 * cell);
    return mix(mix(grain(at), grain(at + vec2(1.0, 0.0)), cell.x), mix(grain(at + vec2(0.0, 1.0)), grain(at + vec2(1.0, 1.0)), cell.x), cell.y);
}

vec4 paint(vec2 at)
{
    vec4 figure = picture(at);
    if (figure.a <= 0.0)
        return vec4(0.0);
    float edge = 1.0;
    for (int index = 0; index < 8; index++)
    {
        float angle = float(index) * 0.7853982;
        edge = min(edge, textureLod(image, at + vec2(cos(angle), sin(angle)) * 9.0 / imageSize, 0.0).a);
    }
    vec2 grown = at * imageSize / 30.0;
    float ice = clamp((frost(grown) * 0.6 + frost(grown * 2.3) * 0.4) * 1.2 + (1.0 - edge) * 0.55 - 0.45, 0.0, 1.0);
    vec3 cold = mix(vec3(0.16, 0.28, 0.52), vec3(0.86, 0.96, 1.0), brightness(figure.rgb) / figure.a * 1.15);
    vec3 color = mix(mix(figure.rgb / figure.a, cold, 0.72), vec3(0.93, 0.985, 1.0), ice);
    return vec4(color, 1.0) * figure.a * tint.a;
}
