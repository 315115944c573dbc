// Bakes colour grading into a lookup table of 32 × 32 × 32 colours: blue increases from square to square, red across a square and green up.
uniform sampler2D _Curves;
uniform vec4 _ColorBalance;
uniform vec4 _ColorFilter;
uniform vec4 _HueSatCon;
uniform vec4 _ChannelMixerRed;
uniform vec4 _ChannelMixerGreen;
uniform vec4 _ChannelMixerBlue;
uniform vec4 _Lift;
uniform vec4 _InvGamma;
uniform vec4 _Gain;
uniform float _Brightness;

const float SIZE = 32.0;

float curve(int row, int part, float at)
{
    return textureLod(_Curves, vec2((at * 127.0 + 0.5) / 128.0, (float(row) + 0.5) / 2.0), 0.0)[part];
}

vec3 toHsv(vec3 color)
{
    float most = max(color.r, max(color.g, color.b)), least = min(color.r, min(color.g, color.b)), range = most - least;
    if (range < 0.00001)
        return vec3(0.0, 0.0, most);
    float hue = most == color.r ? (color.g - color.b) / range : most == color.g ? 2.0 + (color.b - color.r) / range : 4.0 + (color.r - color.g) / range;
    return vec3(fract(hue / 6.0), range / most, most);
}

vec3 toRgb(vec3 hsv)
{
    vec3 hue = clamp(abs(fract(hsv.x + vec3(0.0, 2.0, 1.0) / 3.0) * 6.0 - 3.0) - 1.0, 0.0, 1.0);
    return hsv.z * mix(vec3(1.0), hue, hsv.y);
}

vec4 paint(vec2 at)
{
    vec2 cell = floor(at * vec2(SIZE * SIZE, SIZE));
    vec3 color = vec3(mod(cell.x, SIZE), cell.y, floor(cell.x / SIZE)) / (SIZE - 1.0);

    color *= _Brightness;
    color = (color - 0.5) * _HueSatCon.z + 0.5;
    color *= 1.0 + vec3(_ColorBalance.x + _ColorBalance.y * 0.5, -_ColorBalance.y, -_ColorBalance.x + _ColorBalance.y * 0.5) * 0.25;
    color *= _ColorFilter.rgb;
    color = max(vec3(dot(color, _ChannelMixerRed.rgb), dot(color, _ChannelMixerGreen.rgb), dot(color, _ChannelMixerBlue.rgb)) / 100.0, 0.0);
    color = max(color * (1.0 + _Gain.rgb + _Gain.w) + (_Lift.rgb + _Lift.w) * (1.0 - color), 0.0);
    color = pow(color, 1.0 / max(1.0 + _InvGamma.rgb + _InvGamma.w, vec3(0.01)));

    vec3 hsv = toHsv(color);
    float strength = curve(0, 1, hsv.x) * curve(0, 2, clamp(hsv.y, 0.0, 1.0)) * curve(0, 3, clamp(brightness(color), 0.0, 1.0)) * 8.0;
    hsv.x = fract(hsv.x + _HueSatCon.x + curve(0, 0, hsv.x) - 0.5);
    color = toRgb(hsv);
    color = mix(vec3(brightness(color)), color, strength * _HueSatCon.y);

    color = clamp(color, 0.0, 1.0);
    color = vec3(curve(1, 3, color.r), curve(1, 3, color.g), curve(1, 3, color.b));
    return vec4(curve(1, 0, color.r), curve(1, 1, color.g), curve(1, 2, color.b), 1.0);
}
