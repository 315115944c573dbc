local NetMask = {
    self = nil,
    Shade = nil,
}
return NetMask
