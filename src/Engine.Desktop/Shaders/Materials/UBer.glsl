// passes 32
// Post-processing: lens distortion, chromatic aberration, bloom, colour grading and vignette.
// The pass is a bit mask of the enabled effects, so that the others cost nothing.
const bool BENDS = (pass & 1) != 0, PARTS = (pass & 2) != 0, SPILLS = (pass & 4) != 0, CHANGES = (pass & 8) != 0, DARKENS = (pass & 16) != 0;
uniform vec4 _Distortion_CenterScale;
uniform vec4 _Distortion_Amount;
uniform float _ChromaticAberration_Amount;
uniform sampler2D _BloomTex;
uniform vec4 _Bloom_Settings;
uniform vec4 _Bloom_Color;
uniform sampler2D _Lut2D;
uniform vec4 _Lut2D_Params;
uniform vec4 _Vignette_Settings;

vec2 bent(vec2 at)
{
    if (!BENDS)
        return at;
    at = (at - 0.5) * _Distortion_Amount.z + 0.5;
    vec2 way = _Distortion_CenterScale.zw * (at - 0.5 - _Distortion_CenterScale.xy);
    float far = max(length(way), 0.0001);
    float share = _Distortion_Amount.w > 0.0
        ? tan(far * _Distortion_Amount.x) / (far * _Distortion_Amount.y)
        : _Distortion_Amount.x * atan(far * _Distortion_Amount.y) / far;
    return at + way * (share - 1.0);
}

vec4 parted(vec2 at)
{
    // Without distortion, every sample is exactly one pixel, and needs no filtering.
    if (!PARTS)
        return BENDS ? picture(at) : texelFetch(image, ivec2(at * imageSize), 0);
    vec2 way = (at - 0.5) * dot(at - 0.5, at - 0.5) * 4.0 * _ChromaticAberration_Amount;
    vec4 middle = picture(at);
    return vec4(picture(at - way).r, middle.g, picture(at + way).b, middle.a);
}

vec3 changed(vec3 color)
{
    if (!CHANGES)
        return color;
    // Interpolates between two squares of the lookup table.
    float blue = color.b * _Lut2D_Params.z, square = floor(blue);
    vec2 at = (color.rg * _Lut2D_Params.z + 0.5) * _Lut2D_Params.xy + vec2(square * _Lut2D_Params.y, 0.0);
    return mix(texture(_Lut2D, at).rgb, texture(_Lut2D, at + vec2(_Lut2D_Params.y, 0.0)).rgb, blue - square);
}

vec3 darkened(vec3 color, vec2 at)
{
    if (!DARKENS)
        return color;
    vec2 way = abs(at - 0.5) * _Vignette_Settings.x;
    way.x *= mix(1.0, imageSize.x / imageSize.y, _Vignette_Settings.w);
    way = pow(clamp(way, 0.0, 1.0), vec2(_Vignette_Settings.z));
    return color * pow(clamp(1.0 - dot(way, way), 0.0, 1.0), _Vignette_Settings.y);
}

vec4 paint(vec2 at)
{
    vec2 from = bent(at);
    vec4 color = parted(from);
    if (SPILLS)
        color.rgb += texture(_BloomTex, from).rgb * _Bloom_Settings.y / _Bloom_Settings.w * _Bloom_Color.rgb;
    return vec4(darkened(changed(clamp(color.rgb, 0.0, 1.0)), at), color.a);
}
