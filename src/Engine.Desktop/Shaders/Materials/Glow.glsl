// passes 5
uniform sampler2D _SourceTex;
uniform vec4 _Filter;
uniform float _Intensity;

vec4 box(vec2 at, float reach)
{
    vec2 step = reach / imageSize;
    return (picture(at + step * vec2(-1, -1)) + picture(at + step * vec2(1, -1)) + picture(at + step * vec2(-1, 1)) + picture(at + step * vec2(1, 1))) / 4.0;
}

vec4 paint(vec2 at)
{
    if (pass == 0)
    {
        vec4 color = box(at, 1.0);
        float most = max(color.r, max(color.g, color.b));
        float soft = clamp(most - _Filter.y, 0.0, _Filter.z);
        return color * max(soft * soft * _Filter.w, most - _Filter.x) / max(most, 0.0001);
    }
    if (pass == 1)
        return box(at, 1.0);
    vec4 glow = box(at, 0.5) * (pass == 2 ? 1.0 : _Intensity);
    return pass == 3 ? texture(_SourceTex, at) + vec4(glow.rgb, 0.0) : glow;
}
