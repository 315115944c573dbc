uniform float time;
uniform sampler2D image;
uniform float hasImage;
uniform vec2 imageSize;
uniform float additive;

out vec4 result;

// A material's own part: the colour, multiplied by its alpha, at a place of the picture.
vec4 paint(vec2 at);

vec4 picture(vec2 at) { return hasImage > 0.5 ? texture(image, at) : vec4(1.0); }

float brightness(vec3 color) { return dot(color, vec3(0.299, 0.587, 0.114)); }
