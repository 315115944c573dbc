// Heat haze: the picture wobbles, more so where the noise texture is bright.
uniform sampler2D _NoiseTex;
uniform float _Strength;
uniform float _Speed;

// Every second copy is mirrored, so that there are no seams.
float noise(vec2 at) { return texture(_NoiseTex, abs(fract(at * 0.5) * 2.0 - 1.0)).r; }

vec4 paint(vec2 at)
{
    vec2 drift = vec2(0.0, time * max(_Speed, 0.05));
    float a = noise(at * 3.0 - drift), b = noise(at * 5.0 + drift.yx);
    float wave = sin(at.y * 60.0 - time * 5.0) * 0.5 + sin(at.y * 37.0 + at.x * 20.0 - time * 3.0) * 0.5;
    return picture(clamp(at + vec2(wave * a, wave * b * 0.5) * _Strength * 0.01, 0.0, 1.0));
}
