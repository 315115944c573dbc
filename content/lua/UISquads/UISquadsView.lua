local Squads = {
    self = nil,
    Group_Place = {
        self = nil,
        Sky = nil,
        Img_Far = nil,
        Img_Middle = nil,
        Img_Near = nil,
        Glow = nil,
        Vignette = nil,
    },
    StaticGrid_Crew = {
        self = nil,
    },
    Group_Page = {
        self = nil,
        Txt_Name = nil,
        Txt_Words = nil,
        Line = nil,
        Group_Lesson = {
            self = nil,
            Txt_Title = nil,
            Txt_Words = nil,
        },
        Group_Chain = {
            self = nil,
            StaticGrid_Lamps = {
                self = nil,
            },
            Txt_Title = nil,
            Txt_Gifts = nil,
        },
        Txt_Hint = nil,
        Txt_Level = nil,
        Btn_Go = {
            self = nil,
            Hover = nil,
            Txt_Label = nil,
        },
    },
    Group_Header = {
        self = nil,
        Btn_Back = {
            self = nil,
            Hover = nil,
            Icon = nil,
        },
        Plate = nil,
        Txt_Title = nil,
        Txt_Line = nil,
    },
}
return Squads
