// A sky from one picture that goes all the way round: its middle lies straight ahead, its upper side is the zenith.
vec4 paint(vec2 at)
{
    vec3 way = direction();
    return picture(vec2(atan(way.x, way.z) / 6.2831853 + 0.5, asin(clamp(way.y, -1.0, 1.0)) / 3.1415927 + 0.5));
}
