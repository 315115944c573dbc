uniform float _SampleCount;
uniform float _Strength;

vec4 paint(vec2 at)
{
    float count = clamp(_SampleCount, 1.0, 32.0);
    vec2 way = (vec2(0.5) - at) * _Strength;
    vec4 sum = vec4(0.0);
    for (float index = 0.0; index < count; index++)
        sum += picture(at + way * index / count);
    return sum / count;
}
