// Turns what lies behind a sprite about its middle; the sprite's picture, alone on its texture, says how much of it shows.
// Degrees at the middle.
uniform float _TwrilStrength;
// Moves the arms of the whirl.
uniform float _RotationAmount;

vec4 paint(vec2 at)
{
    vec2 way = at - 0.5;
    float share = clamp(1.0 - length(way) * 2.0, 0.0, 1.0);
    float arms = 1.0 + 0.3 * sin(3.0 * atan(way.y, way.x) + 12.0 * length(way) + _RotationAmount);
    float angle = radians(_TwrilStrength) * share * share * (3.0 - 2.0 * share) * arms;
    vec2 to = mat2(cos(angle), sin(angle), -sin(angle), cos(angle)) * way - way;
    // From the sprite's own measure to pixels.
    mat2 perPixel = mat2(dFdx(at), dFdy(at));
    return vec4(behindAt(gl_FragCoord.xy + inverse(perPixel) * to).rgb, 1.0) * picture(at).a * tint.a;
}
