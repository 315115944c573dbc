// Dissolves a figure, drawn as one picture, into shimmering air: it only distorts the background.
uniform float _DistortStrength;
uniform float _DistortVelocity;
uniform float _OffsetTime;

vec4 paint(vec2 at)
{
    float phase = _OffsetTime * _DistortVelocity * 6.0;
    vec2 sway = vec2(sin(at.y * 60.0 + phase) + sin(at.y * 23.0 - phase * 0.7), cos(at.x * 52.0 - phase * 0.8)) * _DistortStrength;
    float inside = picture(at + sway * 0.0015).a;
    float around = picture(at + vec2(3.0) / imageSize).a + picture(at - vec2(3.0) / imageSize).a;
    float rim = clamp(around * 0.5 - abs(inside - 0.5), 0.0, 1.0) * (1.0 - abs(around - 1.0));
    vec3 air = behindAt(gl_FragCoord.xy + sway * 3.5).rgb;
    vec3 color = mix(air, picture(at).rgb, 0.12) + vec3(0.75, 0.9, 1.0) * rim * 0.35;
    return vec4(color, 1.0) * inside * tint.a;
}
