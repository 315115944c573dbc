// Image effects: paint() makes the next picture from the last, picture(at); pass tells which of its passes runs.
out vec2 uv;

void main()
{
    uv = vec2((gl_VertexID << 1) & 2, gl_VertexID & 2);
    gl_Position = vec4(uv * 2.0 - 1.0, 0.0, 1.0);
}
// fragment
in vec2 uv;

vec4 plain(vec2 at) { return picture(at); }

void main() { result = paint(uv); }
