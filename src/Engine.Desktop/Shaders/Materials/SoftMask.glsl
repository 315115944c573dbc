// Clips the picture to a rectangle with soft edges; a mask texture can change its shape.
uniform sampler2D _MaskTex;
// The strength of the mask texture; 0 disables it.
uniform float _MaskStrength;
// In mask space: the sides left, bottom, right, top, and the widths of the soft edges.
uniform vec4 _SoftMask_Rect;
uniform vec4 _SoftMask_Edge;
// The texture coordinates of the mask at the rectangle's sides: left, bottom, right, top.
uniform vec4 _SoftMask_RectUV;
uniform mat4 _SoftMask_PosWSToMask;

vec4 paint(vec2 at)
{
    vec2 spot = (_SoftMask_PosWSToMask * vec4(place, 1.0)).xy;
    vec4 inside = vec4(spot - _SoftMask_Rect.xy, _SoftMask_Rect.zw - spot);
    vec4 edge = smoothstep(vec4(0.0), max(_SoftMask_Edge, vec4(0.0001)), inside);
    vec2 share = (spot - _SoftMask_Rect.xy) / (_SoftMask_Rect.zw - _SoftMask_Rect.xy);
    float form = texture(_MaskTex, mix(_SoftMask_RectUV.xy, _SoftMask_RectUV.zw, share)).a * _MaskStrength;
    return plain(at) * edge.x * edge.y * edge.z * edge.w * (_MaskStrength > 0.0 ? min(1.0, form) : 1.0);
}
