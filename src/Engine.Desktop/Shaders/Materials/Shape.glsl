// Only where something is, and not what it looks like; soft shadows around it don't count.
vec4 paint(vec2 at) { return vec4(smoothstep(0.35, 0.65, picture(at).a * tint.a)); }
