// Shows the largest circle of a picture that has its texture for itself.
vec4 paint(vec2 at)
{
    float inside = (0.5 - distance(at, vec2(0.5))) * imageSize.x;
    return plain(at) * clamp(inside, 0.0, 1.0);
}
