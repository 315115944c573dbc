// passes 2
uniform float _Width;

vec4 paint(vec2 at)
{
    vec2 step = (pass == 0 ? vec2(1.0, 0.0) : vec2(0.0, 1.0)) * max(_Width, 1.0) / 4.0 / imageSize;
    vec4 sum = vec4(0.0);
    float weights = 0.0;
    for (int index = -4; index <= 4; index++)
    {
        float weight = exp(-float(index * index) / 8.0);
        sum += picture(at + step * float(index)) * weight;
        weights += weight;
    }
    return sum / weights;
}
