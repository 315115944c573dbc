uniform vec4 _OutlineColor;
uniform float _OutlineWidth;

vec4 paint(vec2 at)
{
    vec4 inner = picture(at);
    float around = 0.0;
    for (int index = 0; index < 12; index++)
    {
        float angle = float(index) * 0.5235988;
        around = max(around, picture(at + vec2(cos(angle), sin(angle)) * _OutlineWidth / imageSize).a);
    }
    float edge = around * (1.0 - inner.a) * _OutlineColor.a * tint.a;
    return tinted(inner) + vec4(_OutlineColor.rgb, 1.0) * edge;
}
