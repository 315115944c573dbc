// Image effects: paint() computes the new picture from the previous one, picture(at); pass is the number of the current pass.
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
