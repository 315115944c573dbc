local Risen = {
    self = nil,
    Btn_Next = nil,
    Glow = nil,
    Group_Paper = {
        self = nil,
        Back = nil,
        Img_Face = nil,
        Ring = nil,
        Txt_Name = nil,
        Group_Level = {
            self = nil,
            Txt_Level = nil,
        },
        Group_Health = {
            self = nil,
            Icon = nil,
            Txt_Name = nil,
            Txt_Before = nil,
            Txt_Arrow = nil,
            Txt_After = nil,
        },
        Group_Attack = {
            self = nil,
            Icon = nil,
            Txt_Name = nil,
            Txt_Before = nil,
            Txt_Arrow = nil,
            Txt_After = nil,
        },
        Group_Defence = {
            self = nil,
            Icon = nil,
            Txt_Name = nil,
            Txt_Before = nil,
            Txt_Arrow = nil,
            Txt_After = nil,
        },
        Txt_Step = nil,
    },
    Btn_Skip = {
        self = nil,
        Hover = nil,
        Txt_Label = nil,
    },
}
return Risen
