local InsZone = {
    self = nil,
    Frame = {
        self = nil,
        Vignette = nil,
        Grain = nil,
    },
    Group_Page = {
        self = nil,
        Txt_Number = nil,
        Txt_Name = nil,
        Txt_Words = nil,
        Line = nil,
        Txt_Foes = nil,
        Txt_FoeNames = nil,
        Txt_Weather = nil,
        Txt_First = nil,
        StaticGrid_First = {
            self = nil,
        },
        Txt_Level = nil,
        Btn_Fight = {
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
    Btn_Other = {
        self = nil,
        Hover = nil,
        Txt_Label = nil,
        Img_Icon = nil,
    },
}
return InsZone
