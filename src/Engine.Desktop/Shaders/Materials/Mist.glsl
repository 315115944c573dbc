// Mist that thins out where something solid stands in it or close behind, so that no edge shows there.
// Its camera has to publish its depths.
uniform sampler2D _DepthTex;
// The camera's nearest plane, and how thick the mist is.
uniform float _Near;
uniform float _Thickness;

float ahead(float depth) { return _Near / max(2.0 - 2.0 * depth, 0.000001); }

vec4 paint(vec2 at)
{
    float solid = texelFetch(_DepthTex, ivec2(gl_FragCoord.xy), 0).r;
    return solid == 0.0 ? plain(at) : plain(at) * smoothstep(0.0, 1.0, (ahead(solid) - ahead(gl_FragCoord.z)) / _Thickness);
}
