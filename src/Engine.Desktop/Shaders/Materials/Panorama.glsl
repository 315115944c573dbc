// A sky from one picture that goes all the way round.
vec4 paint(vec2 at) { return picture(around(direction())); }
