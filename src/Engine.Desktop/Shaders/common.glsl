uniform float time;
uniform sampler2D image;
uniform vec2 imageSize;
uniform float additive;

out vec4 result;

// A material's own part: the colour, multiplied by its alpha, at a place of the picture.
vec4 paint(vec2 at);

vec4 picture(vec2 at) { return texture(image, at); }

float brightness(vec3 color) { return dot(color, vec3(0.299, 0.587, 0.114)); }
