local Ending = {
    self = nil,
    Night = nil,
    Group_Pictures = {
        self = nil,
        Group_1 = {
            self = nil,
            Img_Sky = nil,
            Img_Far = nil,
            Img_Middle = nil,
            Img_Figures = nil,
            Img_Near = nil,
        },
        Group_2 = {
            self = nil,
            Img_Sky = nil,
            Img_Far = nil,
            Img_Middle = nil,
            Img_Figures = nil,
            Img_Near = nil,
        },
        Vignette = nil,
        Grain = nil,
    },
    Btn_Next = nil,
    Txt_Words = nil,
    Btn_Skip = {
        self = nil,
        Hover = nil,
        Txt_Label = nil,
    },
    Img_Veil = nil,
}
return Ending
