// For meshes that are lit from the left of the view: full colour within the range of that light, grey and blue beyond it.
vec4 paint(vec2 at)
{
    vec4 surface = plain(at);
    float lit = 1.0 - smoothstep(-1.0, 7.5, place.x - eye.x);
    vec3 hushed = mix(vec3(brightness(surface.rgb)), surface.rgb, 0.25) * vec3(0.5, 0.58, 0.9);
    return vec4(mix(hushed, surface.rgb, lit), surface.a);
}
