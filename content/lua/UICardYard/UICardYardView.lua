local CardYard = {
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
        Group_Tabs = {
            self = nil,
            Btn_Deck = {
                self = nil,
                Hover = nil,
                Img_Chosen = nil,
                Txt_Label = nil,
            },
            Btn_Played = {
                self = nil,
                Hover = nil,
                Img_Chosen = nil,
                Txt_Label = nil,
            },
        },
        TabLine = nil,
        ScrollGrid_Cards = {
            self = nil,
        },
    },
}
return CardYard
