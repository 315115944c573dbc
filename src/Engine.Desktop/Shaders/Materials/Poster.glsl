// Shows the picture _TexA in its own proportions, in place of the sprite's.
uniform sampler2D _TexA;

vec4 paint(vec2 at)
{
    vec2 size = vec2(textureSize(_TexA, 0));
    vec2 from = (at - 0.5) * max(size.x, size.y) / size + 0.5;
    return tinted(texture(_TexA, from)) * float(from == clamp(from, 0.0, 1.0));
}
