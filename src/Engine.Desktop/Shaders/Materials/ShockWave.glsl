// passes 2
// A ring that expands and distorts the picture. Pass 0 is a thin ripple, pass 1 a broad push.
uniform vec4 _WaveParams;
uniform float _Force;
// The ratio of the ring's width to its height.
uniform float _Shape;
// The progress of the ring, 0 to 1.
uniform float _DeltaTime;
// The centre in texture coordinates; w is the final radius, in widths of the picture.
uniform vec4 _Centre;

vec4 paint(vec2 at)
{
    float aspect = imageSize.x / imageSize.y;
    vec2 way = (at - _Centre.xy) * vec2(aspect / max(_Shape, 0.01), 1.0);
    float far = length(way);
    float reach = max(_Centre.w, 0.01) * aspect;
    float off = far - _DeltaTime * reach;
    float fade = clamp((1.0 - _DeltaTime) * 3.0, 0.0, 1.0);
    float bend;
    if (pass == 0)
    {
        float share = off * _WaveParams.x;
        bend = share * max(1.0 - pow(abs(share), _WaveParams.y), 0.0) * _Force * 0.004;
    }
    else
        bend = -smoothstep(0.0, max(_WaveParams.y, 0.001), _WaveParams.x - abs(off)) * _Force;
    vec2 to = at + way / max(far, 0.0001) * bend * fade / vec2(aspect, 1.0);
    // The slope towards the middle catches light.
    vec4 color = picture(clamp(to, 0.0, 1.0));
    return vec4(color.rgb * (1.0 + bend * fade * 3.0), color.a);
}
