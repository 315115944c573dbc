local Signin = {
    self = nil,
    Shade = nil,
    Group_Window = {
        self = nil,
        Img_Icon = nil,
        Txt_Title = nil,
        Line = nil,
        Btn_Close = {
            self = nil,
            Glow = nil,
            Sign = nil,
        },
        StaticGrid_Days = {
            self = nil,
        },
        Txt_Words = nil,
        Btn_Take = {
            self = nil,
            Hover = nil,
            Txt_Label = nil,
        },
    },
}
return Signin
