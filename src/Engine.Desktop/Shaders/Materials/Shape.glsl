// Draws only the silhouette, without soft shadows around it.
vec4 paint(vec2 at) { return vec4(smoothstep(0.35, 0.65, picture(at).a * tint.a)); }
