// Blends a colour over the picture. _Type is 0 for normal, 1 for multiply, 2 for overlay.
uniform float _Type;
uniform vec4 _BaseColor;
// The fraction of the height over which the colour fades out, if _TGradient is set.
uniform float _Center;
uniform float _TGradient;
uniform float _IsUpdown;
uniform float _Opacity;

vec4 paint(vec2 at)
{
    vec4 color = picture(at);
    float height = _IsUpdown > 0.5 ? 1.0 - at.y : at.y;
    float share = _Opacity * (_TGradient > 0.5 ? clamp(1.0 - height / max(_Center, 0.001), 0.0, 1.0) : 1.0);
    vec3 laid = _BaseColor.rgb;
    if (_Type > 1.5)
        laid = mix(2.0 * color.rgb * laid, 1.0 - 2.0 * (1.0 - color.rgb) * (1.0 - laid), step(0.5, color.rgb));
    else if (_Type > 0.5)
        laid *= color.rgb;
    return vec4(mix(color.rgb, laid, share), color.a);
}
