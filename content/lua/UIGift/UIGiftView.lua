local Gift = {
    self = nil,
    Shade = nil,
    Glow = nil,
    Txt_Title = nil,
    Txt_Line = nil,
    StaticGrid_Letters = {
        self = nil,
    },
    Btn_Later = {
        self = nil,
        Hover = nil,
        Txt_Label = nil,
    },
}
return Gift
