// Meshes: paint() returns the unlit surface colour, from picture(at) and tint; light, shadow and fog are applied to it.
layout(location = 0) in vec3 position;
layout(location = 1) in vec2 corner;
layout(location = 2) in vec4 color;
layout(location = 3) in vec3 normal;
uniform mat4 toWorld;
uniform mat4 toPicture;
uniform mat4 toShadow;
out vec2 uv;
out vec4 tint;
out vec3 place;
out vec3 facing;
out vec3 shadowPlace;

void main()
{
    vec4 world = toWorld * vec4(position, 1.0);
    uv = corner;
    tint = color;
    place = world.xyz;
    facing = mat3(toWorld) * normal;
    // Offset along the normal, to prevent shadow acne.
    shadowPlace = (toShadow * (world + vec4(normalize(facing) * 0.05, 0.0))).xyz;
    gl_Position = toPicture * world;
}
// fragment
in vec2 uv;
in vec4 tint;
in vec3 place;
in vec3 facing;
in vec3 shadowPlace;
uniform vec4 _Color;
// The emissive fraction of the colour, 0 to 1: for lamps and lit windows.
uniform float _Emission;
// The reflectivity, 0 to 1.
uniform float _Gloss;
uniform sampler2D _Reflection;
uniform float _ReflectionIntensity;
uniform vec3 eye;
// For orthographic cameras: the distance of a point ahead of the camera.
uniform vec4 depthPlane;
uniform vec3 ambientSky;
uniform vec3 ambientEquator;
uniform vec3 ambientGround;
uniform int lightCount;
uniform vec4 lightPlace[8];
uniform vec4 lightColor[8];
uniform vec4 lightCone[8];
uniform sampler2DShadow shadows;
uniform float shadowStrength;
uniform vec4 fogColor;
uniform vec4 fogCurve;

vec4 plain(vec2 at)
{
    vec4 color = picture(at);
    return vec4(color.rgb * tint.rgb * _Color.rgb, color.a) * tint.a * _Color.a;
}

float sunlit()
{
    if (shadowStrength <= 0.0)
        return 1.0;
    vec3 at = shadowPlace * 0.5 + 0.5;
    if (any(lessThan(at, vec3(0.0))) || any(greaterThan(at, vec3(1.0))))
        return 1.0;
    float light = 0.0;
    float step = 1.0 / float(textureSize(shadows, 0).x);
    for (int x = -1; x <= 1; x++)
        for (int y = -1; y <= 1; y++)
            light += textureLod(shadows, vec3(at.xy + vec2(x, y) * step, at.z), 0.0);
    return mix(1.0, light / 9.0, shadowStrength);
}

vec3 lightAt(vec3 normal)
{
    vec3 light = normal.y > 0.0 ? mix(ambientEquator, ambientSky, normal.y) : mix(ambientEquator, ambientGround, -normal.y);
    for (int index = 0; index < lightCount; index++)
    {
        // A directional light has its direction and w = 0; a lamp has its position and its range.
        vec4 source = lightPlace[index];
        vec3 towards = source.w > 0.0 ? source.xyz - place : -source.xyz;
        float far = length(towards);
        towards /= max(far, 0.0001);
        float share = max(dot(normal, towards), 0.0);
        if (source.w > 0.0)
        {
            float fade = clamp(1.0 - far / source.w, 0.0, 1.0);
            share *= fade * fade * smoothstep(lightCone[index].w, lightCone[index].w + 0.12, dot(-towards, lightCone[index].xyz));
        }
        else if (lightColor[index].w > 0.5)
            share *= sunlit();
        light += lightColor[index].rgb * share;
    }
    return light;
}

float fogAt(float far)
{
    // x: curve, y: density, z: start, w: end
    if (fogCurve.x < 0.5)
        return 0.0;
    if (fogCurve.x < 1.5)
        return clamp((far - fogCurve.z) / max(fogCurve.w - fogCurve.z, 0.001), 0.0, 1.0);
    float thick = far * fogCurve.y;
    return 1.0 - exp(fogCurve.x < 2.5 ? -thick : -thick * thick);
}

void main()
{
    vec4 surface = paint(uv);
    vec3 normal = normalize(facing);
    // Back faces are drawn too, with the normal towards the camera.
    if (dot(normal, eye - place) < 0.0)
        normal = -normal;
    vec3 color = surface.rgb * mix(lightAt(normal), vec3(1.0), _Emission);
    if (_Gloss > 0.0)
        color += texture(_Reflection, around(reflect(normalize(place - eye), normal))).rgb * _ReflectionIntensity * _Gloss * surface.a;
    color = mix(color, fogColor.rgb * surface.a, fogAt(depthPlane == vec4(0.0) ? distance(eye, place) : dot(vec4(place, 1.0), depthPlane)) * (1.0 - 0.7 * _Emission));
    result = vec4(color, surface.a * (1.0 - additive));
}
