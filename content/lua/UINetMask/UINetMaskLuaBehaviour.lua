return { {}, nil, {} }
