// The background: a gradient from the ground to the zenith, with a glow around the sun. paint() can use direction() and picture(at).
out vec2 uv;

void main()
{
    uv = vec2((gl_VertexID << 1) & 2, gl_VertexID & 2);
    gl_Position = vec4(uv * 2.0 - 1.0, 0.0, 1.0);
}
// fragment
in vec2 uv;
uniform vec3 ahead;
uniform vec3 across;
uniform vec3 above;
uniform vec3 skyColor;
uniform vec3 equatorColor;
uniform vec3 groundColor;
uniform vec3 sunDirection;
uniform vec3 sunColor;

vec3 direction() { return normalize(ahead + across * (uv.x * 2.0 - 1.0) + above * (uv.y * 2.0 - 1.0)); }

vec4 plain(vec2 at)
{
    vec3 way = direction();
    vec3 color = way.y > 0.0 ? mix(equatorColor, skyColor, pow(way.y, 0.6)) : mix(equatorColor, groundColor, min(-way.y * 4.0, 1.0));
    float near = max(dot(way, -sunDirection), 0.0);
    return vec4(color + sunColor * (pow(near, 8.0) * 0.25 + pow(near, 400.0)), 1.0);
}

void main() { result = paint(uv); }
