// Shows the picture only where a mask texture is bright: a lit place inside a beam.
uniform sampler2D _MaskTex;
// The mask's rectangle in the world: x, y, width, height.
uniform vec4 _MaskArea;

vec4 paint(vec2 at)
{
    vec2 spot = (place.xy - _MaskArea.xy) / _MaskArea.zw;
    return plain(at) * texture(_MaskTex, spot).a * float(spot == clamp(spot, 0.0, 1.0));
}
