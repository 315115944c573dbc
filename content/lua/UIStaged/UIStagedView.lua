local Staged = {
    self = nil,
    Vignette = nil,
    Btn_Skip = {
        self = nil,
        Hover = nil,
        Txt_Label = nil,
    },
    Img_Veil = nil,
}
return Staged
