local AdvMain = {
    self = nil,
    Btn_Leave = {
        self = nil,
        Glow = nil,
        Sign = nil,
    },
    Group_Over = {
        self = nil,
        Shade = nil,
        Group_Paper = {
            self = nil,
            Txt_Title = nil,
            Txt_Words = nil,
            Btn_Again = {
                self = nil,
                Hover = nil,
                Txt_Label = nil,
            },
            Btn_Home = {
                self = nil,
                Hover = nil,
                Txt_Label = nil,
            },
        },
    },
}
return AdvMain
