// A sky from a single panorama.
vec4 paint(vec2 at) { return picture(around(direction())); }
