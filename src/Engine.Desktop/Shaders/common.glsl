uniform float time;
uniform sampler2D image;
uniform vec2 imageSize;
uniform float additive;

out vec4 result;

// Defined by each material: returns the premultiplied colour at a texture coordinate.
vec4 paint(vec2 at);

// In a branch that only some of the pixels take, the mip level of texture() is undefined: read before it, or use textureLod().
vec4 picture(vec2 at) { return texture(image, at); }

float brightness(vec3 color) { return dot(color, vec3(0.299, 0.587, 0.114)); }

// The texture coordinates of a direction in a panorama: its centre is straight ahead, its upper edge the zenith.
vec2 around(vec3 way) { return vec2(atan(way.x, way.z) / 6.2831853 + 0.5, asin(clamp(way.y, -1.0, 1.0)) / 3.1415927 + 0.5); }
