// Twirls the background behind a sprite around its centre. The sprite needs a texture of its own, whose alpha is the opacity.
// The angle at the centre, in degrees.
uniform float _TwrilStrength;
// The phase of the whirl's arms.
uniform float _RotationAmount;

vec4 paint(vec2 at)
{
    vec2 way = at - 0.5;
    float share = clamp(1.0 - length(way) * 2.0, 0.0, 1.0);
    float arms = 1.0 + 0.3 * sin(3.0 * atan(way.y, way.x) + 12.0 * length(way) + _RotationAmount);
    float angle = radians(_TwrilStrength) * share * share * (3.0 - 2.0 * share) * arms;
    vec2 to = mat2(cos(angle), sin(angle), -sin(angle), cos(angle)) * way - way;
    // Converts texture coordinates to pixels.
    mat2 perPixel = mat2(dFdx(at), dFdy(at));
    return vec4(behindAt(gl_FragCoord.xy + inverse(perPixel) * to).rgb, 1.0) * picture(at).a * tint.a;
}
