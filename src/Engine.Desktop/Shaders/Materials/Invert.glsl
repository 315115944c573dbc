uniform vec4 _Color;

vec4 paint(vec2 at)
{
    vec4 color = picture(at);
    return vec4(mix(color.rgb, (color.a - color.rgb) * _Color.rgb, _Color.a), color.a);
}
