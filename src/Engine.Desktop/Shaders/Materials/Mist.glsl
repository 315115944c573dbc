// Mist that fades out close to solid meshes, to avoid hard edges where they intersect.
// Its camera must provide a depth map.
uniform sampler2D _DepthTex;
// The distance of the camera's near plane, and the thickness of the mist.
uniform float _Near;
uniform float _Thickness;

float ahead(float depth) { return _Near / max(2.0 - 2.0 * depth, 0.000001); }

vec4 paint(vec2 at)
{
    float solid = texelFetch(_DepthTex, ivec2(gl_FragCoord.xy), 0).r;
    return plain(at) * (solid == 0.0 ? 1.0 : smoothstep(0.0, 1.0, (ahead(solid) - ahead(gl_FragCoord.z)) / _Thickness));
}
