local Letter = {
    self = nil,
    Shade = nil,
    Group_Sheet = {
        self = nil,
        Seal = nil,
        Txt_Words = nil,
        Btn_Fold = {
            self = nil,
            Hover = nil,
            Txt_Label = nil,
        },
    },
}
return Letter
