local Dialog = {
    self = nil,
    Shade = nil,
    Group_Stage = {
        self = nil,
        Group_View = {
            self = nil,
            Img_Place = nil,
            Skel_Left = nil,
            Skel_Middle = nil,
            Skel_Right = nil,
            Img_Thing = nil,
        },
    },
    Foot = nil,
    Btn_Next = nil,
    Txt_Caption = nil,
    Img_GoOn = nil,
    Group_Speech = {
        self = nil,
        Group_Name = {
            self = nil,
            Txt_Name = nil,
        },
        Txt_Words = nil,
        Img_Next = nil,
    },
    Group_Answers = {
        self = nil,
        Btn_1 = {
            self = nil,
            Hover = nil,
            Txt_Label = nil,
        },
        Btn_2 = {
            self = nil,
            Hover = nil,
            Txt_Label = nil,
        },
        Btn_3 = {
            self = nil,
            Hover = nil,
            Txt_Label = nil,
        },
    },
    Btn_Skip = {
        self = nil,
        Hover = nil,
        Txt_Label = nil,
    },
    Img_Veil = nil,
}
return Dialog
