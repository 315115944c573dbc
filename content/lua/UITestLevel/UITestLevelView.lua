local TestLevel = {
    self = nil,
    Btn_Speed = {
        self = nil,
        Hover = nil,
        Icon = nil,
        Txt_Times = nil,
    },
    Group_Hold = {
        self = nil,
        Img_Face = nil,
        Txt_Work = nil,
        WorkBack = nil,
        Img_Work = nil,
        Icon = nil,
        Txt_Guarded = nil,
        GuardedBack = nil,
        Img_Guarded = nil,
    },
    Group_Numbers = {
        self = nil,
        Txt_Cards = nil,
        Txt_Energy = nil,
    },
}
return TestLevel
