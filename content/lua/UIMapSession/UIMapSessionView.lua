local MapSession = {
    self = nil,
    Frame = {
        self = nil,
        Vignette = nil,
        Grain = nil,
    },
    Img_Veil = nil,
    Group_Paper = {
        self = nil,
        Txt_Words = nil,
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
    Btn_Drive = {
        self = nil,
        Hover = nil,
        Txt_Label = nil,
    },
}
return MapSession
