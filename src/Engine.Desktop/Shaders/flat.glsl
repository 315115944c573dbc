// 2D: paint() can use picture(at) and tinted(color), the vertex colours tint and dark, the point in the world, place,
// and behindAt(pixel): the render target up to now, which is copied only for shaders that use it.
layout(location = 0) in vec3 position;
layout(location = 1) in vec2 corner;
layout(location = 2) in vec4 color;
layout(location = 3) in vec4 added;
uniform mat4 toPicture;
out vec2 uv;
out vec4 tint;
flat out vec4 dark;
out vec3 place;

void main()
{
    uv = corner;
    tint = color;
    dark = added;
    place = position;
    gl_Position = toPicture * vec4(position, 1.0);
}
// fragment
in vec2 uv;
in vec4 tint;
flat in vec4 dark;
in vec3 place;
uniform int maskCount;
uniform mat4 toMask[4];
uniform vec4 maskArea[4];
uniform vec4 maskSoft[4];
uniform sampler2D behind;

vec4 tinted(vec4 color)
{
    vec3 light = color.rgb * tint.rgb;
    light = mix(light, vec3(brightness(light)), dark.a) + dark.rgb * color.a;
    return vec4(light, color.a) * tint.a;
}

vec4 plain(vec2 at) { return tinted(picture(at)); }

vec4 behindAt(vec2 pixel) { return texture(behind, pixel / vec2(textureSize(behind, 0))); }

#ifdef MASKED
float visible()
{
    float share = 1.0;
    for (int index = 0; index < maskCount; index++)
    {
        vec2 at = (toMask[index] * vec4(place, 1.0)).xy;
        vec4 inside = vec4(at - maskArea[index].xy, maskArea[index].zw - at);
        vec4 edge = clamp(inside / max(maskSoft[index], vec4(0.0001)), 0.0, 1.0);
        share *= edge.x * edge.y * edge.z * edge.w;
    }
    return share;
}
#else
float visible() { return 1.0; }
#endif

void main()
{
    result = paint(uv) * visible();
    result.a *= 1.0 - additive;
}
