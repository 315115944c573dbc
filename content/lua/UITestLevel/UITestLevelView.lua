local TestLevel = {
    self = nil,
    Btn_Speed = {
        self = nil,
        Hover = nil,
        Icon = nil,
        Txt_Times = nil,
    },
}
return TestLevel
