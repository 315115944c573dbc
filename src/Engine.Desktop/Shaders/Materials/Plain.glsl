vec4 paint(vec2 at) { return plain(at); }
