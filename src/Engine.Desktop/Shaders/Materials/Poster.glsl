// Shows another picture than its own: the one that is on its way out.
uniform sampler2D _TexA;

vec4 paint(vec2 at) { return tinted(texture(_TexA, at)); }
