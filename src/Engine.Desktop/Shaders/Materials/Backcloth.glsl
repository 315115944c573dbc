// A painted sky that fills the view from its top edge, as on a stage. _Height is its share of the view.
uniform float _Height;

vec4 paint(vec2 at) { return picture(vec2(at.x, max(0.0, 1.0 - (1.0 - at.y) / _Height))); }
