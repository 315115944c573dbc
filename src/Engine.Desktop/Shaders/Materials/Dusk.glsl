// Ground at dusk: grey and blue, but in full colour near lamps. On meshes it can also draw a procedural surface.
uniform vec4 _Lamp1;
uniform vec4 _Lamp2;
uniform vec4 _Lamp3;
uniform vec4 _Lamp4;
uniform vec4 _Lamp5;
uniform vec4 _Lamp6;
uniform vec4 _Lamp7;
uniform vec4 _Lamp8;
// How much of the surface is grass, bare earth or water.
uniform float _Grass;
uniform float _Earth;
uniform float _Water;
// Covers what no lamp shines on; its alpha is how much.
uniform vec4 _Mist;

// A random number for each cell. Grass takes sixteen for a pixel, which is too many for sines.
float grain(vec2 at)
{
    vec2 cell = fract(floor(at) * vec2(0.1031, 0.1137));
    cell += dot(cell, cell.yx + 33.33);
    return fract((cell.x + cell.y) * cell.x);
}

float cloud(vec2 at)
{
    vec2 cell = fract(at);
    cell = cell * cell * (3.0 - 2.0 * cell);
    return mix(mix(grain(at), grain(at + vec2(1.0, 0.0)), cell.x), mix(grain(at + vec2(0.0, 1.0)), grain(at + vec2(1.0, 1.0)), cell.x), cell.y);
}

// The light of a lamp, seen from above: x and z are its position, w its range.
float shine(vec4 lamp) { return lamp.w <= 0.0 ? 0.0 : 1.0 - smoothstep(0.25, 1.0, distance(place.xz, lamp.xz) / lamp.w); }

vec3 covered(vec3 color)
{
    // The camera looks along one diagonal: blades stand upright in the picture, ripples lie across it.
    vec2 seen = vec2(place.x + place.z, place.x - place.z);
    float broad = smoothstep(0.3, 0.7, cloud(place.xz * 0.55 + 7.0) * 0.65 + cloud(place.xz * 1.7) * 0.35);
    if (_Grass > 0.0)
    {
        float blades = cloud(seen * vec2(13.0, 2.6) + cloud(seen * 1.3) * 3.0);
        color *= mix(0.66, 1.02, broad) + 0.14 * smoothstep(0.22, 0.3, blades) + 0.22 * smoothstep(0.72, 0.8, blades);
    }
    if (_Earth > 0.0)
    {
        vec2 stone = fract(seen * vec2(1.9, 1.4) + vec2(0.5 * floor(seen.y * 1.4), 0.0)) - 0.5;
        float size = grain(seen * vec2(1.9, 1.4) + vec2(0.5 * floor(seen.y * 1.4), 0.0));
        float pebble = 1.0 - smoothstep(0.0, 0.02, length(stone * vec2(1.0, 1.7)) - 0.26 * smoothstep(0.55, 1.0, size));
        color *= mix(0.88, 1.1, broad) + 0.16 * pebble;
    }
    if (_Water > 0.0)
    {
        float waves = cloud(seen * vec2(1.6, 6.0) + vec2(time * 0.25, time * 0.5)) * 0.6 + cloud(seen * vec2(3.1, 11.0) - vec2(time * 0.3, 0.0)) * 0.4;
        color = mix(color, color * 1.25 + 0.16, smoothstep(0.62, 0.7, waves)) * mix(0.9, 1.08, broad);
    }
    return color;
}

vec4 paint(vec2 at)
{
    vec4 surface = plain(at);
    vec3 color = covered(surface.rgb);
    float dark = (1.0 - shine(_Lamp1)) * (1.0 - shine(_Lamp2)) * (1.0 - shine(_Lamp3)) * (1.0 - shine(_Lamp4));
    dark *= (1.0 - shine(_Lamp5)) * (1.0 - shine(_Lamp6)) * (1.0 - shine(_Lamp7)) * (1.0 - shine(_Lamp8));
    vec3 hushed = mix(vec3(brightness(color)), color, 0.35) * vec3(0.46, 0.55, 0.86);
    hushed = mix(hushed, _Mist.rgb * surface.a, _Mist.a);
    float light = 1.0 - dark;
    vec3 lit = color * mix(vec3(1.0, 0.98, 0.86), vec3(1.3, 1.11, 0.78), light * light) + vec3(0.06, 0.035, 0.0) * surface.a;
    return vec4(mix(lit, hushed, dark), surface.a);
}
