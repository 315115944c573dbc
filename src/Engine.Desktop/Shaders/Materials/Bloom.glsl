// passes 6
// Bloom: passes 0 and 1 extract the bright areas, 2 and 3 downsample, 4 and 5 upsample and add the previous level.
// The odd passes take fewer samples.
uniform sampler2D _BloomTex;
uniform vec4 _Threshold;
uniform float _Params;
uniform float _SampleScale;

vec4 around(vec2 at, float reach)
{
    vec2 step = reach / imageSize;
    return (picture(at + step * vec2(-1, -1)) + picture(at + step * vec2(1, -1)) + picture(at + step * vec2(-1, 1)) + picture(at + step * vec2(1, 1))) / 4.0;
}

// The central block of samples has half of the weight, each of the four corner blocks an eighth.
vec4 smaller(vec2 at)
{
    vec2 step = 1.0 / imageSize;
    vec4 corners = around(at + step * vec2(-1, -1), 1.0) + around(at + step * vec2(1, -1), 1.0) + around(at + step * vec2(-1, 1), 1.0) + around(at + step * vec2(1, 1), 1.0);
    return around(at, 1.0) * 0.5 + corners * 0.125;
}

vec4 larger(vec2 at)
{
    vec2 step = _SampleScale / imageSize;
    vec4 sides = picture(at + step * vec2(1, 0)) + picture(at - step * vec2(1, 0)) + picture(at + step * vec2(0, 1)) + picture(at - step * vec2(0, 1));
    return picture(at) * 0.25 + sides * 0.125 + around(at, _SampleScale) * 0.25;
}

vec4 bright(vec4 color)
{
    color = min(color, vec4(_Params));
    float most = max(color.r, max(color.g, color.b));
    float soft = clamp(most - _Threshold.y, 0.0, _Threshold.z);
    soft *= soft * _Threshold.w;
    return color * max(soft, most - _Threshold.x) / max(most, 0.0001);
}

vec4 paint(vec2 at)
{
    if (pass < 2)
        return bright(pass == 0 ? smaller(at) : around(at, 1.0));
    if (pass < 4)
        return pass == 2 ? smaller(at) : around(at, 1.0);
    return (pass == 4 ? larger(at) : around(at, _SampleScale * 0.5)) + texture(_BloomTex, at);
}
