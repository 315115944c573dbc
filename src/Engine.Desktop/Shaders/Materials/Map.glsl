// A map that stands upright: its land is grey, in the image's colour, but in full colour near lamps.
uniform vec4 _Lamp1;
uniform vec4 _Lamp2;
uniform vec4 _Lamp3;
uniform vec4 _Lamp4;
uniform vec4 _Lamp5;
uniform vec4 _Lamp6;
uniform vec4 _Lamp7;
uniform vec4 _Lamp8;

// How little of a lamp's light arrives; x and y are its position, w its range.
float unlit(vec4 lamp) { return lamp.w <= 0.0 ? 1.0 : smoothstep(0.25, 1.0, distance(place.xy, lamp.xy) / lamp.w); }

vec4 paint(vec2 at)
{
    vec4 land = picture(at);
    float hush = unlit(_Lamp1) * unlit(_Lamp2) * unlit(_Lamp3) * unlit(_Lamp4) * unlit(_Lamp5) * unlit(_Lamp6) * unlit(_Lamp7) * unlit(_Lamp8);
    vec3 hushed = mix(vec3(brightness(land.rgb)), land.rgb, 0.35) * tint.rgb;
    return vec4(mix(land.rgb * vec3(1.05, 1.0, 0.88), hushed, hush), land.a);
}
