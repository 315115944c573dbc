local TestLevel = {
    self = nil,
    Btn_Speed = {
        self = nil,
        Hover = nil,
        Icon = nil,
        Txt_Times = nil,
    },
    Group_Numbers = {
        self = nil,
        Txt_Cards = nil,
        Txt_Energy = nil,
    },
}
return TestLevel
