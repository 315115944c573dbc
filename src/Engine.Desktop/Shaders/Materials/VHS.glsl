uniform float _ScanPower;

vec4 paint(vec2 at)
{
    float line = sin(at.y * imageSize.y * 1.5) * 0.5 + 0.5;
    float roll = (1.0 - smoothstep(0.0, 0.02, abs(fract(time * 0.15) - at.y))) * _ScanPower * 0.01;
    vec2 shift = vec2(0.002 * _ScanPower, 0.0);
    vec4 color = vec4(picture(at + shift + roll).r, picture(at + roll).g, picture(at - shift + roll).b, picture(at).a);
    return vec4(color.rgb * (1.0 - line * 0.15 * _ScanPower), color.a);
}
